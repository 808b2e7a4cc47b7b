/** Lets one operation take place after the other, in the order in which they were issued, whatever became of the last. */
export function createOrder() {
  let last: Promise<unknown> = Promise.resolve();
  return function inOrder<Result>(operation: () => Promise<Result>): Promise<Result> {
    const next = last.then(operation, operation);
    last = next.catch(() => {});
    return next;
  };
}
