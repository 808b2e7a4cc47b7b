// The first six say whether a text is NOT valid, the last two whether it is.

const atom = '[^()[\\]<>.,;:@"\\s]+';
const email = new RegExp(`^(${atom}(\\.${atom})*|".+")@(${atom}\\.)+${atom.replace('+', '{2,}')}$`);

export const validateEmail = (text?: string | null) => !email.test(text ?? '');
export const validatePANCardNumber = (text?: string | null) => !/[A-Z]{5}\d{4}[A-Z]$/.test(text?.toUpperCase() ?? '');
export const validateAadhaarNumber = (text?: string | null) => !/\d{12}$/.test(text ?? '');
export const validateDOB = (text?: string | null) => !/\d\d\/\d\d\/\d{4}/.test(text ?? '');
export const validateNSEDate = (text?: string | null) => !/\d\d-[a-z]{3}-\d{4}/i.test(text ?? '');
export const newValidateDOB = (text?: string | null) => !/^\d\d[-/][a-z]{3}[-/]\d{4}$/i.test(text ?? '');

export const validateColorCode = (text?: string | null) => /^#([\da-f]{3}){1,2}$/i.test(text ?? '');
export const validatePhoneNumber = (text?: string | null) => /^\d{10}$/.test(text ?? '');
