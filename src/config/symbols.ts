/**
 * Keeps the signs for currencies, directions and list points as plain text.
 */
export const rupeeSymbol = '₹';
export const dollarSymbol = '$';
export const upSymbol = '▲';
export const downSymbol = '▼';
export const rightSymbol = '▶';
export const pointSymbol = '•';
