export { LabelsContext } from './LabelsContext';
