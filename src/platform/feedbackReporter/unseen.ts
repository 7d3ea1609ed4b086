/** Elements that carry it are left out of a screenshot. */
export const UNSEEN = 'data-unseen'
