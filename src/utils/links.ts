export const updateURLFromHttpToHttps = (address?: string | null) => address?.replace('http:', 'https:') ?? '';

export const formatWebsiteUrl = (address?: string | null) =>
  address ? `https://${address.replace(/^https?:\/\//, '')}` : '';

/** The first web address in a text; it ends at a blank, not at a line break. */
export const getLinkFromString = (text: unknown) =>
  typeof text === 'string' ? (text.match(/https?:\/\/[^ ]*/)?.[0] ?? '') : '';
