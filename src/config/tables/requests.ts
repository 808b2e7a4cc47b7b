/** For requests whose body is JSON. */
export const headerJson = { 'Content-Type': 'application/json' };
