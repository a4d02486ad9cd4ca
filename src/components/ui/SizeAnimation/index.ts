export { SizeAnimation } from './SizeAnimation';
