/**
 * Turns a number into a made-up brand or shop name by pairing a word with a kind of business. Some
 * words start in lower case, with a digit or with an accent, so sorting and grouping by letter
 * meet those cases too. Words are split at each single blank or line break; two in a row would
 * make an empty word.
 */
const words = `Abel Acorn Adair Alder Amber Anouk Ardent Aster Aurelie Avery Basil Beacon Bellamy Birdie bluebell
Bramble Briar Byron Calla Canvas Caspian Cedar Celeste Clover Coral Cosima Dahlia Dapple Darcy Daybreak Dorian Dove
Ebony Eden Elara Ellery Ember Esme Evander Fallow Fennel Fern Finch Flora foxglove Frankie Gable Garnet Gilda Ginger
Goldie Grove Hadley Hazel Heather Heron Hollis Honey Hugo Ida Imogen Indigo Inez Iris Isla Jade Jasper Jonquil Josie
Juniper Kelda Kestrel Kiki Kittiwake Lark Laurel Lavender Lennox Linden Lottie Luna Mabel Magnolia Maple Maren Marigold
Meadow Mila moss Nell Nettle Nightingale Nola Oak Odette Olive Ona Orla Otto Paloma Pansy Pearl Pepper Petra Pine Plum
Poppy Quartz Quentin Quince Ramona Raven Reed River Robin Romy Rosalind Rowan Saffron Sage Selma Sienna Silver Sorrel
Sparrow Stella Tansy Tawny Thea Thistle Tilda Topaz Tully Ula Umber Ursa Valentin Vera Verbena Violet Vita Wanda Wilder
Willa Willow Winnie Wren Xanthe Xenia Yara Yarrow Yuna Zadie Zelda Zephyr Zinnia 7th 24h Élan Übermut`.split(/\s/)

/**
 * The first kind is empty, so the lowest numbers give a bare word such as 'Abel'. The pattern also
 * swallows the line break before a bar.
 */
const brandKinds =
  `|Studio|& Co.|Atelier|House|Goods|Label|& Daughters|Works|Collective|Edition|Supply|Archive|Made|Club
|Workshop|& Sons|Projects|Objects|Room|Line|Number Nine`.split(/\n?\|/)

const shopKinds = ['Market', 'Outlet', 'Boutique', 'Direct']

/** Every number has a name of its own, and a few of them fill all letters. */
const nameFrom = (kinds: string[]) => (number: number) =>
  `${words[number % words.length]} ${kinds[Math.floor(number / words.length) % kinds.length]}`.trim()

/**
 * Names come round again after words times kinds.
 */
export const brandName = nameFrom(brandKinds)
export const shopName = nameFrom(shopKinds)
