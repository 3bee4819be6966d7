import { PopupModal } from '../PopupModal';
import { PickerPane, type PickerPaneProps } from './PickerPane';

interface PickerSheetProps extends PickerPaneProps {
  visible: boolean;
}

/** A picker that slides up over the screen. Its owner hides it. */
export const PickerSheet = ({ visible, ...pane }: PickerSheetProps) => (
  <PopupModal visible={visible} onClose={pane.onClose} label={pane.title}>
    <PickerPane {...pane} />
  </PopupModal>
);
