// A lint rule. Node, browsers and the type checker know built-ins that Hermes, the phones' script engine, lacks. A call
// of one passes every test and then throws on a phone.

const iteratorHelpers = 'map filter take drop flatMap reduce toArray forEach some every find'.split(' ')

/** Each row names the types that declare the members, the members, and what to write instead. */
const missing = [
  [/Array$/, ['toSorted'], 'Sort a copy: [...list].sort().'],
  [/^(Object|Map)Constructor$/, ['groupBy'], 'Fill the groups in a loop.'],
  [/^ArrayConstructor$/, ['fromAsync'], 'Use Promise.all or a loop.'],
  [/^RegExpConstructor$/, ['escape'], 'Escape the text with replace.'],
  [/^IteratorObject$/, iteratorHelpers, 'Spread the iterator into an array first.'],
  [/^Iterator(Object)?Constructor$/, ['from'], 'Use Array.from.'],
  [/^AbortSignal$/, ['reason', 'throwIfAborted'], 'Read `aborted`, and keep the reason yourself.'],
]
const names = new Set(missing.flatMap(([, members]) => members))

module.exports = {
  meta: { type: 'problem', schema: [] },
  create(context) {
    const { getTypeAtLocation } = context.sourceCode.parserServices

    // The type decides, since arrays have a `map` too, and a rejected promise has a `reason`.
    function check(owner, member) {
      if (!names.has(member.name)) return
      const declarations = getTypeAtLocation(owner)
        .getNonNullableType()
        .getProperty(member.name)?.declarations
      const types = (declarations ?? []).map(({ parent }) => parent.name?.text ?? '')
      const row = missing.find(
        ([type, members]) => members.includes(member.name) && types.some((name) => type.test(name)),
      )
      if (row)
        context.report({ node: member, message: `Phones do not have this "${member.name}". ${row[2]}` })
    }

    return {
      'MemberExpression[computed=false]': (node) => check(node.object, node.property),
      'ObjectPattern > Property[computed=false]': (node) => check(node.parent, node.key),
    }
  },
}
