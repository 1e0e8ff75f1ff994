import {
  isAbstractType,
  isCompositeType,
  Kind,
  TypeInfo,
  typeFromAST,
  visit,
  visitWithTypeInfo,
  type DocumentNode,
  type FragmentDefinitionNode,
  type GraphQLSchema,
  type SelectionNode,
} from 'graphql'

const keyOf = (selection: SelectionNode) =>
  selection.kind === Kind.FIELD ? (selection.alias ?? selection.name).value : undefined

/** Merges repeated selections of a field, as two fragments may select the same one. */
function merge(selections: readonly SelectionNode[]): SelectionNode[] {
  const merged: SelectionNode[] = []
  for (const selection of selections) {
    const at = merged.findIndex((other) => keyOf(other) && keyOf(other) === keyOf(selection))
    const there = merged[at]
    if (there?.kind !== Kind.FIELD || selection.kind !== Kind.FIELD) merged.push(selection)
    else if (there.selectionSet && selection.selectionSet) {
      const both = merge([...there.selectionSet.selections, ...selection.selectionSet.selections])
      merged[at] = { ...there, selectionSet: { ...there.selectionSet, selections: both } }
    }
  }
  return merged
}

/**
 * Replaces each fragment spread by its fields. The retailer's server refuses a whole document for one unknown type
 * name, and most of ours are made up, so a type condition is kept only where several types are possible.
 */
export function inlineFragments(
  document: DocumentNode,
  fragments: ReadonlyMap<string, FragmentDefinitionNode>,
  schema: GraphQLSchema,
): DocumentNode {
  const types = new TypeInfo(schema)
  const flatten = (selections: readonly SelectionNode[], isChoice: boolean): SelectionNode[] =>
    selections.flatMap((selection): readonly SelectionNode[] => {
      if (selection.kind === Kind.FIELD) return [selection]
      const part = selection.kind === Kind.INLINE_FRAGMENT ? selection : fragments.get(selection.name.value)
      if (!part)
        throw new Error(`There is no fragment "${(selection as { name: { value: string } }).name.value}".`)
      const type = part.typeCondition && typeFromAST(schema, part.typeCondition)
      // Where several types are possible, only a fragment on the abstract type applies to all of them.
      if (!isChoice || !type || isAbstractType(type)) return flatten(part.selectionSet.selections, isChoice)
      const inner = { ...part.selectionSet, selections: flatten(part.selectionSet.selections, false) }
      return [{ kind: Kind.INLINE_FRAGMENT, typeCondition: part.typeCondition, selectionSet: inner }]
    })
  return visit(
    document,
    visitWithTypeInfo(types, {
      SelectionSet: {
        enter(node) {
          const parent = types.getParentType()
          const isChoice = isCompositeType(parent) && isAbstractType(parent)
          return { ...node, selections: merge(flatten(node.selections, isChoice)) }
        },
      },
    }),
  )
}
