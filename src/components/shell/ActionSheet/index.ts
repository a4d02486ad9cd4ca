export { ActionSheetHeader } from './ActionSheetHeader';
export { ActionSheetMenu, showActionSheetMenu } from './ActionSheetMenu';
export { ActionSheetSelection, type SelectionOption } from './ActionSheetSelection';
export { ActionSheetTextInput } from './ActionSheetTextInput';
export { useSaveSuccess } from './useSaveSuccess';
