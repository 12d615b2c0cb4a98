import { useContext } from 'react'
import { Title, type TitleProps } from '@/components/header/Title'
import { TitlePlace } from '@/platform/screenReader/titlePlace'

/** Names a sheet or dialog, or what it shows at the moment. */
export const LayerTitle = (title: TitleProps) => <Title ref={useContext(TitlePlace)} {...title} />
