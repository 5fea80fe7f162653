export { Modal as DialogWindow } from '../Modal';
