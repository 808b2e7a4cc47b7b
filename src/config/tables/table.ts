/** A table of which the type check knows how many rows it has. */
export const rows = <Rows extends unknown[]>(...all: Rows) => all;

/** Names that stand for themselves. */
export const ownNames = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Same in Name]: Same };
