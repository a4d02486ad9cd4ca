import { alert } from '@/platform/alert';
import { getLabel, type LabelKey } from '@/services/translations';

/** Shows an alert that has only a title and an OK button. */
export const showErrorAlert = (title: LabelKey) =>
  alert(getLabel(title), undefined, [{ text: getLabel('ok').toUpperCase() }]);
