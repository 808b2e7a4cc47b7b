let allowed = new Set<string>();

/** What the investor has allowed the pages of other parties, by origin. */
export const pageRights = () => allowed;

/** For the end of a session: the next investor is asked anew. */
export const endPageRights = () => {
  allowed = new Set();
};
