import type {Topic} from '../lessons'

/**
 * A list has to be a block of its own. In "Lock first, search later" the empty lines around the
 * three steps make a paragraph, a list and a paragraph; without the first one, the steps would run
 * into the sentence before them. Explanations refer to their answers, so they change together:
 * 0914 is the birthday September 14 written as digits, and the text about 7263 repeats the right
 * answer. Likewise, the $3 in a wrong answer is what a $12 lunch lacks with $9 on the card.
 */
export const cards: Topic = {
  id: 'cards',
  name: 'Cards and codes',
  trivias: [
    {
      id: 'what-a-card-does',
      title: 'What happens when you tap',
      description: 'Beep! Where does the money go?',
      teaser: 'You tap, it beeps, the snack is yours. But **what just happened**?',
      summary: 'A card isn’t money, it’s a key to money. Look at your balance before you tap.',
      lessons: [
        {
          title: 'Not magic, just moving',
          picture: 'tap',
          text: `
            It feels free: a beep, and the smoothie is yours. But in that moment, money leaves your balance and goes to
            the store.

            **A card isn’t money. It’s a key to money.**`,
        },
        {
          title: 'Three cards that look the same',
          picture: 'card',
          text: `
            - **Prepaid:** somebody put money on it before. When it’s used up, that’s it.
            - **Debit:** takes the money out of your bank account.
            - **Credit:** the bank pays for now, and you have to pay it back.

            Your Zunto card is prepaid. You can’t spend more than is on it.`,
        },
      ],
      questions: [
        {
          asks: 'There’s $9 on your prepaid card, and your lunch costs $12. What happens when you tap?',
          answers: ['You now owe $3', '✓ The payment is declined', 'The store pays the rest'],
          because:
            'A prepaid card can’t spend what isn’t there. It’s awkward for a second, but you’ll never have a debt.',
        },
        {
          asks: 'With which card do you spend money that isn’t yours yet?',
          answers: ['Prepaid', 'Debit', '✓ Credit'],
          because: 'A credit card is a small loan each time. That’s why only grown-ups can get one.',
        },
        {
          asks: 'Many people spend more with a card than with cash. Why?',
          answers: ['✓ They don’t see the money go', 'Things cost less with a card', 'Cards never run out'],
          because:
            'Handing over a $20 bill hurts a little. A beep doesn’t. Looking at your balance brings the feeling back.',
        },
        {
          asks: 'When is the best moment to look at your balance?',
          answers: ['At the end of the month', '✓ Before you get in line', 'After the card was declined'],
          because: 'Then you can still change your mind, and nobody is waiting behind you.',
        },
      ],
      tips: [
        {
          title: 'Guess first',
          picture: 'game',
          text: 'After your child has paid by card, ask “How much is left?” before you both look in the app. Guessing trains a feeling for money.',
        },
        {
          title: 'Pay with cash once',
          picture: 'coins',
          text: 'Give your child a $20 bill for the next small purchase, and let your child count the change. It makes the invisible visible.',
        },
      ],
    },
    {
      id: 'secret-agents',
      title: 'Secret agents and PINs',
      description: 'Keep your codes to yourself',
      teaser: 'Your mission: protect **four digits**. Trust nobody. Not even your best friend.',
      summary: 'Your PIN is yours alone. Nobody who is honest will ever ask you for it.',
      lessons: [
        {
          title: 'Four digits, one secret',
          picture: 'pin',
          text: `
            Your PIN proves that you are you. Whoever has your card **and** your PIN can spend your money.

            So don’t take your birthday or 1234, and don’t write it down near the card. And cover the keypad with your
            hand, each time, like a spy.`,
        },
        {
          title: 'More numbers to guard',
          picture: 'card',
          text: `
            The long number, the date and the three digits on a card are all it takes to shop online. No PIN needed!

            A photo of your card in a group chat is like a photo of your house key, with the address.`,
        },
      ],
      questions: [
        {
          asks: 'Maya was born on September 14. Which PIN is the hardest to guess?',
          answers: ['0914', '1234', '✓ 7263'],
          because:
            'Thieves try birthdays and easy rows first. But don’t take 7263, either. Now everybody knows it!',
        },
        {
          asks: 'Your best friend offers to get snacks with your card and asks for the PIN. What do you say?',
          answers: [
            '✓ “Wait, I’m coming with you.”',
            '“Sure, but forget it afterwards.”',
            '“Only this once.”',
          ],
          because: 'A secret that two people know isn’t one any more. A good friend understands that.',
        },
        {
          asks: 'Somebody calls: “This is your bank. Tell me your PIN, so I can protect your card.” What’s going on?',
          answers: ['The bank is being careful', 'You’ve forgotten to pay', '✓ It’s a scam'],
          because:
            'No bank, no store and no police officer ever needs to hear your PIN. Hang up and tell your parents.',
        },
        {
          asks: 'Your first card has arrived, and you want to tell the world. What can you safely post?',
          answers: [
            '✓ Your happy face, without the card',
            'Only the front of the card',
            'The card, but only for a minute',
          ],
          because: 'A screenshot takes a second, and strangers can shop with those numbers. Post the smile!',
        },
      ],
      tips: [
        {
          title: 'Spy school',
          picture: 'pin',
          text: 'Next time you pay, show your child how you cover the keypad. Then try to spot each other’s digits at home with a made-up PIN.',
        },
        {
          title: 'Practise the phone call',
          picture: 'call',
          text: 'Play the fake bank employee: be friendly, be in a hurry, ask for the PIN. Your child’s job is to say no and hang up. It’s easier when you’ve done it before.',
        },
      ],
    },
    {
      id: 'lost-card',
      title: 'The lost card',
      description: 'What to do, and in which order',
      teaser: 'Your pocket is empty. **You have one minute.** What do you do first?',
      summary: 'Lock first, tell a parent, then search. A locked card can’t buy anything.',
      lessons: [
        {
          title: 'Lock first, search later',
          picture: 'lostCard',
          text: `
            Under the couch? On the bus? That doesn’t matter yet.

            - **First:** get the card locked in the app. A locked card can’t even buy gum.
            - **Second:** tell a parent.
            - **Third:** now search.

            If it turns up, it can be unlocked again. If it doesn’t, you’ll get a new one.`,
        },
        {
          title: 'Payments you don’t know',
          picture: 'receipt',
          text: `
            Look through your payments once a week. There’s one you can’t remember? Maybe it’s just a store with a funny
            name. Or somebody else is using your card.

            Show it to a parent. They can ask the bank.`,
        },
      ],
      questions: [
        {
          asks: 'Your card isn’t in your pocket any more. What comes first?',
          answers: ['Walk back and search everywhere', '✓ Get it locked', 'Wait a day, it’ll turn up'],
          because: 'Searching can take an hour. Locking takes seconds, and then you can search in peace.',
        },
        {
          asks: 'Your card is locked. Then you find it in your gym bag. What now?',
          answers: ['Cut it up', 'Order a new one', '✓ Have it unlocked'],
          because: 'Locking is like closing a door: you can open it again. So lock it early, just in case.',
        },
        {
          asks: 'You see a payment of $1.07 to a store you’ve never heard of. Why could it matter?',
          answers: [
            '✓ Thieves may try a card with a small amount',
            'It doesn’t, $1 is nothing',
            'It shows that you won a small prize',
          ],
          because:
            'If nobody notices the small one, a big one may follow. Good detectives look at small things.',
        },
        {
          asks: 'You’re afraid that your parents will be mad. When do you tell them about the lost card?',
          answers: ['When they ask', 'When you’ve looked for a week', '✓ Now'],
          because: 'Everybody loses things. Saying it right away is what makes people trust you.',
        },
        {
          asks: 'You find a stranger’s card on the bus. What do you do?',
          answers: [
            '✓ Give it to the driver',
            'Buy some gum to see if it works',
            'Post a photo, so the owner sees it',
          ],
          because:
            'A photo would show the numbers to everybody. And using it would be stealing, even for gum.',
        },
      ],
      tips: [
        {
          title: 'A card drill',
          picture: 'game',
          text: 'Like a fire drill: say “Your card is gone!” and see how quickly you can lock it together in Zunto. Then unlock it again.',
        },
        {
          title: 'Stay calm',
          picture: 'talk',
          text: 'If your child loses the card, say “Thanks for telling me” before anything else. Then the next mishap will reach you just as quickly.',
        },
      ],
    },
  ],
}
