import { QHWebView } from '@/components/layout/QHWebView';
import { Modal, ModalTypes } from '@/components/overlays/Modal';

interface Props {
  url: string;
  title?: string;
  onRequestClose: () => void;
}

/** A web page over the whole screen, open for as long as it is drawn. */
export const ModalWebView = ({ url, title, onRequestClose }: Props) => (
  <Modal type={ModalTypes.FULL} title={title} autoSentenceCase={false} initialOpen onRequestClose={onRequestClose}>
    <QHWebView source={{ uri: url }} />
  </Modal>
);
