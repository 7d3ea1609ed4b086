/** The installed version, such as "5.2.0". */
export type AppVersion = string
