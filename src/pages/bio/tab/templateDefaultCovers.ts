/** A sample page of each style, in the order in which they are offered. */
export const templateDefaultCovers = [
  { moduleName: 'Module7', label: 'Centred style', uri: require('@/assets/templateDefaultCover/cover7.jpg') },
  { moduleName: 'Module3', label: 'Arch style', uri: require('@/assets/templateDefaultCover/cover3.jpg') },
  { moduleName: 'Module6', label: 'Magazine style', uri: require('@/assets/templateDefaultCover/cover6.jpg') },
] as const
