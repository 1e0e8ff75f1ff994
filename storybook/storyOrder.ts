import type { Group, OpenStory } from './catalogue'

/** Splits a group's name: "Components|Form/FormInput" is in the section "Components" under "Form". */
export function placeOf(kind: string) {
  const inSection = kind.slice(kind.indexOf('|') + 1)
  const end = inSection.lastIndexOf('/')
  return {
    section: kind.slice(0, Math.max(0, kind.indexOf('|'))),
    path: inSection.slice(0, Math.max(0, end)),
    name: inSection.slice(end + 1),
  }
}

/** Moves groups with the same key together, at the position of the first of them. */
function gather(groups: Iterable<Group>, keyOf: (group: Group) => string): Group[] {
  const gathered = new Map<string, Group[]>()
  for (const group of groups) {
    const key = keyOf(group)
    gathered.set(key, [...(gathered.get(key) ?? []), group])
  }
  return [...gathered.values()].flat()
}

/** Sorts groups by section and path, and otherwise keeps their load order. */
export const inOrder = (groups: Iterable<Group>): Group[] =>
  gather(
    gather(groups, ({ kind }) => kind.slice(0, kind.lastIndexOf('/') + 1) || kind),
    ({ kind }) => placeOf(kind).section,
  )

export type Row = { key: string; title: string; isNested: boolean } & (
  { is: 'heading' } | { is: 'group'; group: Group; isUnfolded: boolean } | { is: 'story'; story: OpenStory }
)

/** Lists the stories of unfolded groups. During a search it lists the stories of any group that match every word. */
export function listRows(groups: Iterable<Group>, search: string, unfolded: ReadonlySet<string>): Row[] {
  const words = search.toLowerCase().split(/\s+/).filter(Boolean)
  const isWanted = (text: string) => words.every((word) => text.toLowerCase().includes(word))
  const headings = new Set<string>()
  return inOrder(groups).flatMap((group) => {
    const { kind } = group
    const stories = group.stories.filter(({ name }) => isWanted(`${kind} ${name}`))
    if (!stories.length) return []

    const { section, path, name } = placeOf(kind)
    const rows: Row[] = []
    const head = (key: string, title: string, isNested: boolean) => {
      if (!headings.has(key)) rows.push({ is: 'heading', key, title, isNested })
      headings.add(key)
    }
    const isNested = path !== ''
    head(`${section}|`, section || 'Others', false)
    if (isNested) head(`${section}|${path}/`, path, true)

    const isUnfolded = words.length > 0 || unfolded.has(kind)
    rows.push({ is: 'group', key: kind, title: name, group, isUnfolded, isNested })
    if (isUnfolded) {
      for (const story of stories) {
        rows.push({
          is: 'story',
          key: `${kind} ${story.name}`,
          title: story.name,
          story: { kind, name: story.name },
          isNested,
        })
      }
    }
    return rows
  })
}
