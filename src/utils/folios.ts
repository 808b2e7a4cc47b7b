export const newFolio = '0';
export const newFolioInMFU = 'NEW';

const nameWhere = (newOne: string) => (folio: string) => (folio === newOne ? 'Create Folio Number' : folio);

export const getFolioName = nameWhere(newFolio);
export const getFolioNameForMFU = nameWhere(newFolioInMFU);
