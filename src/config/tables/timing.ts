export const months = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Milliseconds after which a stored report is fetched again. */
export const updateDataInTime = 30 * 60 * 1000;

/** Hours between two showings of what is new. */
export const whatsNewDifference = 48;

/** Days after which the distributor's logo is fetched again. */
export const checkARNLogoInDays = 2;

/** Minutes by which India's clock is ahead of UTC. */
export const indianMinutes = 330;
