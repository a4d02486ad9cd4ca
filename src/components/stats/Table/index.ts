export { Cell } from './Cell';
export { Header } from './Header';
export { Row } from './Row';
export { Table } from './Table';
export type { TableField } from './types';
