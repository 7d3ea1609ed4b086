/**
 * Provides the introductory slides for parents and children, with the audience set by the wording
 * of each entry rather than by a flag. Entries pair a title with a paragraph, except
 * playAndLearnParent, which has only a paragraph, so code that treats the slides uniformly must
 * allow for a missing title. The welcome paragraph needs both min and max: with 8 and 17 the
 * bracket reads (8-17). A double \n leaves a blank line between passages. Saturday is written out
 * in both chores and payDay, so a different payout day means editing the two together.
 */
export const onboardingInterstitial = {
  welcome: {
    title: 'Welcome to Zunto!',
    paragraph:
      'Zunto is a money management app & card for parents and kids ({{min}}-{{max}}).\n\nZunto makes it easy for kids to gain real life money skills, and parents can coach, guide, or just keep an eye on things.',
  },
  childWallet: {
    title: 'ZUNTO SMART CASH CARD',
    paragraph: 'Make a purchase in-store with your physical card or online with your digital card.',
  },
  inviteKids: {
    title: 'Invite Your Kids',
    paragraph:
      'Invite your kids via email or invitation code. Once they’ve signed up, they can start learning, earning and spending.\n\nYour child gets a physical and digital card to use for online and in-store purchases. ',
  },
  addFunds: {
    title: 'Add Funds',
    paragraph:
      'Add money to your Zunto Wallet, set up an allowance, pay kids for tasks, and send them money instantly.\n\nAll with just a few taps.',
  },
  reactSpendings: {
    title: 'React to Kids’ Spending',
    paragraph:
      'See where your kids are spending their money. React with emojis and take control through the “lock card” feature.',
  },
  chores: {
    title: 'Assign Tasks.\nSet Allowance.',
    paragraph:
      'Teach your kids responsibility and the value of money by assigning tasks around the house.\n\nOr just set up an allowance and see them be paid each week! All payouts occur each Saturday on Pay Day.',
  },
  trackYourSpending: {
    title: 'Track your Spending',
    paragraph: 'Keep track of where you’re spending your money and see your parents react with emojis 😊.',
  },
  stayInTheLoop: {
    title: 'Stay in the Loop',
    paragraph:
      'Get notifications for when your parent assigns a task, sends you money or when they react to your spending!',
  },
  payDay: {
    title: 'Pay Day',
    paragraph: 'Get paid for completed tasks and allowance on Pay Day (every Saturday).',
  },
  playAndLearnChild: {
    title: 'Play and Learn',
    paragraph:
      'Learn money basics through trivia on Play!\n\nYou’ll learn about budgeting, credit card, investing, and more!',
  },
  playAndLearnParent: {
    paragraph:
      'Watch your kids learn money basics through trivia on Play. They’ll learn about budgeting, credit cards, needs versus wants, and more!',
  },
}
