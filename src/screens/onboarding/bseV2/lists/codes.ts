export interface Code {
  code: string;
  name: string;
}

/** Rows of a long list, written as "SI=Single | JO=Joint". */
export const codes = (text: string): Code[] =>
  text
    .trim()
    .split(/\s+\|\s+/)
    .map((row) => {
      const end = row.indexOf('=');
      return { code: row.slice(0, end), name: row.slice(end + 1) };
    });
