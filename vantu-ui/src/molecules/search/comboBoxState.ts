export interface ComboBoxState {
  listID: string;
  isOpen: boolean;
  selected?: number;
}
