import type { Category } from '@/types/product'

/**
 * Builds a category tree whose ids extend the parent's by one digit per level: "1112" is the
 * second child of "111".
 */
const category = (id: string, name: string, ...children: Category[]): Category => ({ id, name, children })

export const seedCategories = (): Category[] => [
  category(
    '1',
    'Women',
    category('11', 'Clothing', category('111', 'Dresses', category('1111', 'Maxi'), category('1112', 'Midi'))),
  ),
  category('2', 'Shoes', category('21', 'Sneakers')),
  category('3', 'Beauty', category('31', 'Lips')),
  category('4', 'Bags'),
]
