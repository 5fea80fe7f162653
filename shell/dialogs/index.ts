export { DialogHost } from './DialogHost';
export { askDialog } from './dialogs';
