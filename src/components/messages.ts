export const showToast = (text = '') => console.log(text);
export const toastForCommonError = () => {};
export const showAlert = (_: object) => {};
