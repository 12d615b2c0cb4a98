import { Title, type TitleProps } from './Title'
import { useScreenStart } from './useScreenStart'

/** Names a screen, perhaps only once its data is there. */
export const ScreenTitle = (title: TitleProps) => <Title ref={useScreenStart({ isTitle: true })} {...title} />
