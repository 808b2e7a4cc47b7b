/** A phone has the whole app at once. */
export const loadSharedParts = async () => {};
