/** Where the file of each family lies; a loaded font doesn't tell. */
export const fontAddresses = new Map<string, string>()
