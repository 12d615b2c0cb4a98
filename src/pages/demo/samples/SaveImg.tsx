import { TextButton } from '@/components/buttons/TextButton'
import { Image } from '@/components/pictures/Image'
import { SAMPLE_AVATAR } from './samplePictures'
import { saveImage } from './saveImage'

export const SaveImg = () => (
  <>
    <Image source={{ uri: SAMPLE_AVATAR }} style={{ width: 300, height: 200 }} />
    <TextButton title="保存图片" size="small" color="light" onPress={() => saveImage(SAMPLE_AVATAR)} />
  </>
)
