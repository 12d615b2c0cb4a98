import { AndroidConfig } from 'expo/config-plugins'

/** Gradle's usual memory ends while it checks a release made of so many packages. */
const memory = { propName: 'org.gradle.jvmargs', propValueGetter: () => '-Xmx4096m -XX:MaxMetaspaceSize=1024m' }

export default AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin([memory], 'withGradleMemory')
