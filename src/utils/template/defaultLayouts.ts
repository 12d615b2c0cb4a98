import type { TemplateNode, TemplateStyle } from '@/types/template'
import { DEFAULT_AVATARS, DEFAULT_COVER } from './defaultPictures'

// The pages that creators start from. Their trees are stored as they stand here, misspelt names included.

type Fields = Record<string, unknown>

const node = (moduleName: string, props: Fields = {}, style: Fields = {}, visible = true): TemplateNode => ({
  _vid: null,
  moduleName,
  visible,
  props,
  style,
})

/** One part of the page: its settings and the block that is drawn. */
function section(moduleName: string, children: TemplateNode[], settingStyle?: Fields): TemplateNode {
  const { style: _none, ...settings } = node('SettingPannel', { children: [node('Switch')] })
  return node('Container', {
    children: [settingStyle ? { ...settings, style: settingStyle } : settings, node(moduleName, { children })],
  })
}

const COVERING = { backgroundImage: '', backgroundRepeat: 'no-repeat', backgroundSize: 'cover' }

const pageBackground = (backgroundColor: string) =>
  node('BackgroundImage', {}, { opacity: 0.5, backgroundColor, ...COVERING, useFullSceenMode: true })

const whiteBackground = () => node('BackgroundImage', {}, { opacity: 0.5, backgroundColor: '#ffffff', ...COVERING })

const socials = () => node('SocialGroup', { children: [] })

const picture = (src: string, style?: Fields) => node('Image', { src, proportion: '0.96' }, style)

const OUTLINED = {
  fontSize: '56px',
  color: '#000000',
  fontFamily: 'Futura',
  '-webkit-text-fill-color': 'transparent',
  '-webkit-text-stroke': '0.5px #000000',
  '-webkit-background-clip': 'text',
  fontStyle: 'normal',
  lineHeight: '56px',
}

const BODY_TEXT = { fontSize: '16px', fontFamily: 'Helvetica Neue', fontWeight: 'normal' }

/** The name text of module3 and module6. */
const largeName = (style: Fields) =>
  node(
    'InputTitle',
    { title: '', placeholder: 'Name', maxLength: 25, row: 2, inputMaxLength: 25, inputtype: 'textarea' },
    { color: '#000000', fontSize: '60px', fontFamily: 'Futura', ...style },
  )

/** The description of module3 and module6. */
const description = (row: number, style?: Fields) =>
  node(
    'Input',
    {
      title: '',
      placeholder: 'Tell us about yourself.',
      maxLength: 200,
      inputMaxLength: 200,
      inputtype: 'textarea',
      row,
    },
    { ...BODY_TEXT, color: '#666', textAlign: 'left', ...style },
  )

const centredText = (
  placeholder: string,
  inputMaxLength: number,
  style: Fields,
  props: Fields = { inputtype: 'text' },
) =>
  node(
    'Input',
    { title: '', placeholder, showLimit: true, inputMaxLength, ...props },
    { textAlign: 'center', ...style },
  )

const profiles: Record<TemplateStyle, () => TemplateNode> = {
  module3: () =>
    section('Info3', [
      pageBackground('#ABA594'),
      node(
        'Input',
        { title: '', inputtype: 'text', placeholder: 'Name', inputMaxLength: 30, row: 2 },
        { ...OUTLINED, fontWeight: 'bold' },
        false,
      ),
      largeName({ fontStyle: 'italic' }),
      description(7),
      socials(),
      picture(DEFAULT_AVATARS.module3, { borderRadius: '250px 250px 0 0 ' }),
    ]),

  module6: () =>
    section('Info6', [
      pageBackground('#ADADAD'),
      node(
        'Input',
        { title: '', placeholder: 'Name', marquee: true, row: 1, inputtype: 'text', inputMaxLength: 25 },
        { ...OUTLINED, fontWeight: '300', textAlign: 'center' },
        false,
      ),
      largeName({ fontWeight: 'bold', textAlign: 'left', lineHeight: '56px' }),
      description(6, { lineHeight: '120%' }),
      socials(),
      picture(DEFAULT_AVATARS.module6),
    ]),

  module7: () =>
    section(
      'Info7',
      [
        pageBackground('#E7D8CD'),
        picture(DEFAULT_COVER),
        picture(DEFAULT_AVATARS.module7),
        centredText('Name', 25, {
          lineHeight: '32px',
          fontSize: '32px',
          color: '#222222',
          fontFamily: 'Times New Roman',
          fontWeight: 'bold',
          fontStyle: 'normal',
        }),
        centredText('Describe yourself.', 30, { ...BODY_TEXT, lineHeight: '30px', color: '#222222' }),
        socials(),
        centredText(
          'Tell us about yourself.',
          200,
          { ...BODY_TEXT, lineHeight: '20px', fontStyle: 'normal', color: '#000000' },
          { inputtype: 'textarea', row: 5 },
        ),
      ],
      { marginTop: '0' },
    ),
}

/** The look of the link buttons and of the shop name. */
const looks = {
  module3: {
    block: 'Link3',
    linkBackground: { backgroundImage: '' },
    titleStyle: { fontFamily: 'Futura', fontSize: '18px', fontWeight: 'normal', color: '#222', lineHeight: '18px' },
    buttonStyle: { borderRadius: '0px', backgroundColor: '#ECE8DF', borderWidth: '0px', borderColor: '' },
    backgroundStyle: { backgroundColor: '#D3D0C8', opacity: 1 },
    shopNameLength: 25,
    shopNameStyle: { fontFamily: 'Futura', fontStyle: 'italic' },
  },
  module6: {
    block: 'Link6',
    linkBackground: {},
    titleStyle: { fontFamily: 'Futura', fontSize: '16px', fontWeight: 'bold', color: '#222' },
    buttonStyle: { borderRadius: '0px', backgroundColor: '#D4D4D4', borderWidth: '1px', borderColor: '#222' },
    backgroundStyle: { backgroundColor: '#E5E5E5', opacity: 1 },
    shopNameLength: 30,
    shopNameStyle: { fontFamily: 'Futura', fontStyle: 'normal' },
  },
  module7: {
    block: 'Link7',
    linkBackground: {},
    titleStyle: { fontFamily: 'Times New Roman', fontSize: '16px', fontWeight: 'normal', color: '#000000' },
    buttonStyle: { borderRadius: '0px', backgroundColor: '#ffffff', borderWidth: '1px', borderColor: '#000000' },
    backgroundStyle: { backgroundColor: '#F3ECE6', opacity: 1 },
    shopNameLength: 30,
    shopNameStyle: { fontFamily: 'Times New Roman', fontStyle: 'normal' },
  },
}

function links(style: TemplateStyle) {
  const { block, linkBackground, titleStyle, buttonStyle, backgroundStyle } = looks[style]
  const linkGroupStyle = structuredClone({ titleStyle, buttonStyle, backgroundStyle })
  return section(block, [
    node('BackgroundImage', {}, { ...linkBackground }),
    node('LinkGroup', { listNum: 2, children: [], linkGroupStyle }),
  ])
}

function shopName(style: TemplateStyle) {
  const { shopNameLength, shopNameStyle } = looks[style]
  return section('IGShopBanner7', [
    whiteBackground(),
    node(
      'Input',
      {
        title: 'My Shop',
        inputtype: 'text',
        showLimit: true,
        limitStyle: { transform: 'translate(100%, 30%)' },
        inputMaxLength: shopNameLength,
      },
      { color: '#222222', fontSize: '26px', fontWeight: 'bold', textAlign: 'center', ...shopNameStyle },
    ),
    node(
      'Input',
      {
        inputtype: 'textarea',
        row: 1,
        title: 'Shop my everyday look from my Instagram shop. Get Inspired with me.',
        showLimit: true,
      },
      {
        color: '#000000',
        fontSize: '16px',
        lineHeight: '20px',
        textAlign: 'center',
        fontFamily: 'Metropolis',
        fontWeight: 'bold',
      },
    ),
  ])
}

const feed = () => section('Waterfall', [whiteBackground(), node('KelpaShopGroup', { children: [] })])

/** The tree that a new page of a style starts with; its nodes have no ids and its pictures no host yet. */
export const defaultLayout = (style: TemplateStyle): TemplateNode[] => [
  profiles[style](),
  links(style),
  shopName(style),
  feed(),
]
