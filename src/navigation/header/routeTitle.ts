/** "SendMoney" reads "Send Money". */
export const routeTitle = (routeName: string) => routeName.replace(/([A-Z])/g, ' $1').trim()
