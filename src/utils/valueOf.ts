/** Each value of a table of names, as in `ValueOf<typeof Screens>`. */
export type ValueOf<Table> = Table[keyof Table];
