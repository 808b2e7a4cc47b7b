/** Names that stand for themselves. */
export const ownNames = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Same in Name]: Same };
