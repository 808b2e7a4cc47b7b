/** A phone ends a drag without a tap. */
export const swallowClick = () => {};
