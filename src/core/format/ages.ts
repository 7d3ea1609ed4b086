/** "between 6 and 18 years old", or only the bound that there is. Nothing without either. */
export const formatAges = (min?: number, max?: number) => {
  if (min && max) return `between ${min} and ${max} years old`
  if (min) return `aged ${min} or older`
  return max ? `aged ${max} or younger` : ''
}
