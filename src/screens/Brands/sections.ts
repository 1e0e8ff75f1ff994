import type { AlphabetSection } from '@/components/AlphabetList/AlphabetList'
import type { GetBrandsDirectoryQuery } from './GetBrandsDirectory.generated'

type Directory = NonNullable<GetBrandsDirectoryQuery['brandsDirectory']>['directory']

/** Returns the backend's sections, dropping unnamed entries and any section that is then empty. */
export const sectionsOf = (directory: Directory | undefined): AlphabetSection[] =>
  (directory ?? [])
    .map((section) => ({
      title: section?.title ?? '',
      data: (section?.data ?? []).flatMap((brand) =>
        brand?.slug && brand.label ? { slug: brand.slug, label: brand.label } : [],
      ),
    }))
    .filter(({ data }) => data.length > 0)

/** Spells a name as it can be typed on any keyboard: in lower case, without accents, with straight apostrophes. */
const plain = (name: string) =>
  name
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[‘’´`]/g, "'")

/** Keeps the brands whose name contains `text`. Phones add a blank to a suggested word, which must not count. */
export function brandsWith(text: string, sections: AlphabetSection[]): AlphabetSection[] {
  const wanted = plain(text.trim() || text)
  return sections
    .map(({ title, data }) => ({ title, data: data.filter(({ label }) => plain(label).includes(wanted)) }))
    .filter(({ data }) => data.length > 0)
}
