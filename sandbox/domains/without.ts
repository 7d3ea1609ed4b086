/** A copy of the record that lacks these fields. */
export const without = <Fields extends object, Name extends keyof Fields>(record: Fields, ...names: Name[]) =>
  Object.fromEntries(Object.entries(record).filter(([name]) => !names.includes(name as Name))) as Omit<
    Fields,
    Name
  >
