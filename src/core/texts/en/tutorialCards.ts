/**
 * Supplies the tutorial cards for children and parents, plus the headings that list them. Cards
 * pair a title with a tagged body, where each body pair is a paragraph and italic marks a note;
 * retail also has bodyAndroid, which leaves out Apple Wallet. tutorialHeadings has another shape,
 * split by audience, so a loop over the cards must skip it. Its keys are not card keys:
 * howDoIGetPaidForATask differs in case from the card howDoIgetPaidForATask, and the parent's
 * physicalCardComingSoon matches the title of smartCardLoad. Some titles serve both audiences:
 * wallet addresses children and whatIsPayDay parents, so choose by key, not title.
 */
export const tutorialCards = {
  addMoney: {
    title: 'How do I use my Zunto Smart Card?',
    body: '<body>You can use your Zunto Smart Card to buy things both in-store and online.</body><italic>Note: you can begin spending with your card after you receive money from your parent.</italic>',
  },
  retail: {
    title: 'To buy things in store',
    bodyAndroid: '<body>You can use your physical card to make in-store purchases. </body>',
    body: '<body>You can use your physical card to make in-store purchases.</body><body>If you are an iOS user, you can also add your digital Zunto Smart Card to Apple Wallet and tap your phone at a POS to buy things.</body>',
  },
  onlineShopping: {
    title: 'To buy things online',
    body: '<body>Go to the app Wallet tab and tap on the card. Type in your password to unlock your card details to buy things online.</body>',
  },
  wallet: {
    title: 'What is Pay Day?',
    body: '<body>Pay Day is every Saturday, which is when you get paid your weekly allowance and for any tasks you have completed.</body>',
  },
  checklist: {
    title: 'How do I get paid for a task?',
    body: '<body>You get paid for completed tasks every Saturday. Make sure to mark your tasks as complete in order to get paid.</body><body>            For weekly tasks, you’ll need to mark each day as complete. You will not be paid for half-completed or incomplete tasks.</body>',
  },
  inviteKids: {
    title: 'Invite Your Kids',
    body: '<body>Your kids will get their own Smart Card, which they can use online and in-store with Apple Pay!</body>',
  },
  addFunds: {
    title: 'Add Funds',
    body: '<body>Add money to your Zunto Wallet so you can send money to your kids, set up tasks and weekly allowance.</body>',
  },
  reactSpendings: {
    title: 'React to Kids’ Spending',
    body: '<body>See where your kids are spending their money. React with emojis and take control through the “lock card” feature.</body>',
  },
  chores: {
    title: 'Set Tasks',
    body: '<body>Teach your kids responsibility and the value of money by assigning tasks around the house; pay for completed tasks on Pay Day.</body>',
  },
  zuntoSmartCard: {
    title: 'Zunto Smart Card',
    body: '<body>Add your Smart Card to your Apple Wallet and use it in-store or online.</body>',
  },
  trackYourSpending: {
    title: 'Track your Spending',
    body: '<body>Keep track of where you’re spending your money and see your parents react with emojis 😊.</body>',
  },
  stayInTheLoop: {
    title: 'Stay in the Loop',
    body: '<body>Get notifications for when your parent assigns a task, sends you money or when they react to your spending!</body>',
  },
  payDay: {
    title: 'Pay Day',
    body: '<body>Get paid for completed tasks and allowance on Pay Day (every Saturday).</body>',
  },
  whatIsPlay: {
    title: 'What is play?',
    body: '<body>Play is trivia that teaches you about money basics. Start by learning about the topic and then test your knowledge with a few quick questions.</body>',
  },
  whatWillYouLearn: {
    title: 'What will you learn?',
    body: '<body>You’ll learn everything from how to use a credit card, what stocks are, how to budget, and much more - stuff to help you make better financial decisions in the future!</body>',
  },
  whyTriviaLocked: {
    title: 'Why are some trivia locked?',
    body: '<body>As you go through the trivia, the topics will get harder. The lock sign on trivia indicates that different trivia needs to be completed first. We hope this will help decrease confusion and help you learn better!</body>',
  },
  smartCardLoad: {
    title: 'How do my kids use their Zunto Smart Card?',
    body: '<body>Your kids can use their Zunto Smart Card to buy items online or in stores. For online purchases, they get the card details from the app. For in-store purchases, they can use their physical Smart Card or Apple Wallet.</body><italic>Note: To use Apple Wallet, your child’s Apple ID must show an age of 13 or above. The Zunto Smart Card cannot be used with Google Pay.</italic>',
  },
  buyItemsInStore: {
    title: 'Buy items in store',
    body: '<body>Kids can use their physical card to make in-store purchases.</body><body>The Zunto Smart Card is also compatible with Apple Pay.</body><italic>Note: Apple Pay works with Apple IDs over the age of 13.</italic>',
  },
  buyItemsOnline: {
    title: 'Buy items online',
    body: '<body>Kids can get their card details by going to the Zunto Wallet tab, tapping on the card and re-entering their password.</body>',
  },
  whatIsPlayParent: {
    title: 'What is Play?',
    body: '<body>Play is trivia for your kids, to help them learn money basics. Kids will learn about need vs. wants, credit cards, stocks and investment and lots more!</body>',
  },
  whatDoesPlayOffer: {
    title: 'What does Play offer parents?',
    body: '<body>With each trivia, we give suggestions for how you can continue teaching your kids about the trivia topic at home with activities or conversation starters. You can find these tips under the “Keep the Learning Going” section.</body>',
  },
  seeKidsScore: {
    title: 'See your kid’s score!',
    body: '<body>You can see their score and what questions they got right or wrong. Keep the positive reinforcement going!</body>',
  },
  howDoKidsLearn: {
    title: 'How do my kids learn?',
    body: '<body>Each trivia walks kids through a money topic, and after learning the information, kids complete a short quiz to test their knowledge.</body>',
  },
  whyTriviaLockedParent: {
    title: 'Why are some trivia locked?',
    body: '<body>Go ahead and click on the locked trivia! Parents get a sneak peek into what their kids will be learning about in future.</body><body>Kids can only view and complete one trivia at a time to ensure they understand easier concepts first. The lock sign on a trivia indicates that a different trivia needs to be completed first.</body>',
  },
  whatIsPayDay: {
    title: 'What is Pay Day?',
    body: '<body>Pay Day is every Saturday, which is when kids will be paid their weekly allowance and for completed tasks.</body>',
  },
  howDoIgetPaidForATask: {
    title: 'When do my kids get paid for tasks?',
    body: '<body>Kids are paid every Saturday for completed tasks. Make sure you have enough money in your Wallet to pay your child and remind them to mark their tasks as complete by Friday night.</body>',
  },
  tutorialHeadings: {
    parent: {
      inviteKids: 'Invite kids to Zunto',
      tasksAndPayday: 'Set house chores',
      reactSpendings: "React to kid's spending",
      addFunds: 'Add funds',
      physicalCardComingSoon: 'How do my kids use their Zunto Smart Card?',
      whatIsPlay: 'What is Play?',
      whatIsPayDay: 'What is Pay Day?',
      howDoIGetPaidForATask: 'When do my kids get paid for tasks?',
    },
    child: {
      howdoIUseMySmartCard: 'How do I use my Zunto Smart Card?',
      whatIsPlay: 'What is Play?',
      whatIsPayDay: 'What is Pay Day?',
      zuntoCard: 'Zunto Smart Card',
      trackSpending: 'Track your spending',
      tasksAndPayday: 'Tasks and Pay Day',
      howDoIGetPaidForATask: 'How do I get paid for a task?',
      notifications: 'Get notifications',
    },
  },
}
