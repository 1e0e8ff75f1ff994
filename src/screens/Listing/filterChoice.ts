import type { SelectedFilter } from '@/components/Filter/Filters'

/** The backend returns more fields than it accepts as input. */
const group = ({ name, id, values }: SelectedFilter): SelectedFilter => ({ name, id, values })

/** Groups are told apart by name. The one that gains a value goes to the end. */
export function withValue(
  groups: SelectedFilter[],
  name: string,
  id: string,
  value: string,
): SelectedFilter[] {
  const chosen = groups.find((one) => one.name === name) ?? { name, id }
  return [
    ...groups.filter((one) => one !== chosen).map(group),
    { ...group(chosen), values: [...(chosen.values ?? []), value] },
  ]
}

export const withoutValue = (groups: SelectedFilter[], name: string, value: string): SelectedFilter[] =>
  groups
    .map((one) =>
      one.name === name ? { ...group(one), values: one.values?.filter((id) => id !== value) } : group(one),
    )
    .filter(({ values }) => values?.length)
