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

/** Keeps the brands whose name contains `text`, which has to be in lower case already. */
export const brandsWith = (text: string, sections: AlphabetSection[]): AlphabetSection[] =>
  sections
    .map(({ title, data }) => ({
      title,
      data: data.filter(({ label }) => label.toLowerCase().includes(text)),
    }))
    .filter(({ data }) => data.length > 0)
