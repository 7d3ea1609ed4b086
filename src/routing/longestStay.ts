/** For so long nobody gets back while a request is under way. Then people may leave without its answer. */
export const LONGEST_STAY = 20_000
