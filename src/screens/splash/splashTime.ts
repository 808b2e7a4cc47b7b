/** How long the splash stands before it says that it is at work. */
export const splashTime = 1500;

/** It alone shows the distributor's logo, however long the first picture has stood before it. */
const ownTime = 700;

/** What is left of the splash after so many milliseconds of the first picture. */
export const restOfSplash = (waited: number) => Math.max(ownTime, splashTime - waited);
