const createFolio = 'Create Folio Number';
const newFolio = '0';
export const newFolioInMFU = 'NEW';

// For lists that hold the choice of a new folio themselves: the app's own forms add it when they draw. Such a form keeps
// the very list that it hands in, so it is changed in place.
const putFirst = <Folio>(list: Folio[], entry: Folio) => {
  list.unshift(entry);
  return list;
};

export const addCreateFolioOptionInList = <Folio extends { folioNo: string }>(list: Folio[]) =>
  putFirst(list, { folioNo: newFolio } as Folio);
export const addCreateNSEFolioOptionInList = <Folio extends { folioNumber: string }>(list: Folio[]) =>
  putFirst(list, { folioNumber: newFolio } as Folio);
export const addCreateFolioOptionForMFUInList = <Folio extends { folioNo: string }>(list: Folio[]) =>
  putFirst(list, { folioNo: newFolioInMFU } as Folio);

const swap =
  (from: string, to: string) =>
  <Value>(value: Value) =>
    value === from ? to : value;

export const getFolioName = swap(newFolio, createFolio);
export const getNSEFolioName = getFolioName;
export const getFolioNameForMFU = swap(newFolioInMFU, createFolio);
export const getFolioID = swap(createFolio, newFolio);
export const getFolioIDForMFU = swap(createFolio, newFolioInMFU);
