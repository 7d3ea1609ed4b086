/*
 * Supplies the online safety topic as plain data, seventh in the array that index.ts builds. It
 * moves from fake messages to passwords and then to game currencies and strangers, and each trivia
 * teaches a warning sign or habit first and then tests it in a concrete scene. Advice is repeated
 * on purpose across fields, for example telling a parent or grown-up appears in a summary, in
 * lessons and in marked answers, so a change to it has to be carried through all of them. Some
 * lessons and tips also carry an optional source, written as a Markdown link.
 */
import type {Topic} from '../lessons'

/**
 * The gem sums depend on each other. At 100 gems for $1, the 650-gem hat costs $6.50 in the
 * lesson; the question keeps that rate but sells packs of 500 for $5, so two packs cost $10 and
 * leave 350 gems. $6.50 stays there as the wrong answer for readers who forget the packs. The
 * lesson texts are template literals: a dollar sign before a digit is plain text, as only one
 * followed by an opening brace starts an expression, and their line breaks and indentation become
 * part of the string. Blank lines set lists and paragraphs apart.
 */
export const online: Topic = {
  id: 'online',
  name: 'Safe online',
  trivias: [
    {
      id: 'dont-bite',
      title: 'The fake message',
      description: 'Spot the hook before you bite',
      teaser: '“You’ve won a phone!” Hooray! Or is that a **hook**?',
      summary: 'Hurry, a surprise, a link: one of them is enough. Stop, don’t tap, and show it to a parent.',
      lessons: [
        {
          title: 'Somebody is fishing',
          picture: 'phishing',
          text: `
            “Your parcel is stuck! Pay $1.99 here!” Scammers send messages like this to thousands of people at once. Somebody
            always bites.

            They are fishing, and the link is the hook. That’s why it’s called **phishing**.`,
        },
        {
          title: 'Three things that smell fishy',
          picture: 'stranger',
          text: `
            - **Hurry:** “Your account will be deleted in 10 minutes!”
            - **A surprise:** a prize or a threat that comes out of nowhere
            - **A wish:** tap this link, tell us this code, pay this small amount

            One is enough. **Stop, don’t tap, show a parent.**`,
          source: '[Get Cyber Safe, Government of Canada](https://www.getcybersafe.gc.ca)',
        },
      ],
      questions: [
        {
          asks: '“You’ve won a phone! Just pay $2 for shipping with your card.” What do they really want?',
          answers: ['To give you a phone', 'Your $2', '✓ Your card number'],
          because:
            'With your card’s number they can spend much more than $2. And you can’t win a contest that you never entered.',
        },
        {
          asks: 'Your friend’s account writes: “I need $50, quick! I’ll explain later.” What do you do first?',
          answers: [
            '✓ Call your friend',
            'Send it, that’s what friends do',
            'Write back: “Is it really you?”',
          ],
          because:
            'Maybe somebody stole the account. A thief would happily answer “Yes, it’s me!” A voice you know is harder to fake.',
        },
        {
          asks: 'You tapped a bad link and typed in your password. You feel awful. What now?',
          answers: [
            '✓ Tell a parent and change the password',
            'Tell nobody',
            'Wait and see if something happens',
          ],
          because:
            'It happens to grown-ups every day. The sooner you change it, the less the scammers can do.',
        },
        {
          asks: 'Which of these messages is probably real?',
          answers: [
            '“Last warning! Your card will be deleted!”',
            '“Send us the code, and get $100!”',
            '✓ “Practice starts at 5 today. Coach Dana”',
          ],
          because: 'It wants nothing from you: no money, no code, no link, no hurry.',
        },
      ],
      tips: [
        {
          title: 'A secret family word',
          picture: 'call',
          text: 'Agree on a secret word. Whoever calls or writes and needs money has to know it. This also helps against voices that a computer has copied.',
          source: '[Canadian Anti-Fraud Centre](https://www.antifraudcentre-centreantifraude.ca)',
        },
        {
          title: 'Collect the fakes',
          picture: 'phishing',
          text: 'When you get a fake message, show it to your child before you delete it. Who finds more mistakes in it?',
        },
      ],
    },
    {
      id: 'dragon-passwords',
      title: 'Guarded by dragons',
      description: 'Passwords that nobody cracks',
      teaser: 'P@ss1! or purple otter soup ladder: which one **stops a hacker**?',
      summary: 'Take long passwords, a different one for each place, and turn on the second lock.',
      lessons: [
        {
          title: 'Long beats tricky',
          picture: 'password',
          text: `
            “P@ss1!” looks clever, but a computer guesses it in no time. Four random words, like “purple otter soup
            ladder”, are easy for you and terribly hard for a computer.

            Just don’t take these four. They’re printed here!`,
          source: '[Get Cyber Safe, Government of Canada](https://www.getcybersafe.gc.ca)',
        },
        {
          title: 'One key for each door',
          picture: 'card',
          text: `
            If all your doors have the same key, a thief needs to find only one.

            Your e-mail needs the best password of all: whoever gets in there can reset the others. Add a **second lock**,
            too: a code that’s sent to your phone when you sign in.`,
        },
      ],
      questions: [
        {
          asks: 'Which password is the strongest?',
          answers: ['Fluffy2015!Fluffy2015', '✓ cactus trombone igloo nine', 'Pa$$w0rd'],
          because:
            'It’s long **and** makes no sense. Pets and years can be guessed, even twice in a row, and computers know the $ trick.',
        },
        {
          asks: 'Hackers stole the passwords of a game site. You’re on it. What do you change?',
          answers: [
            'Nothing, it’s only a game',
            'Only the one for the game, that’s enough',
            '✓ Every place where you used the same',
          ],
          because:
            'Thieves try stolen passwords everywhere else. With a different one for each place, you’d be done in a minute.',
        },
        {
          asks: 'A code appears on your phone. Then somebody writes: “Oops, I sent you my code. Can you tell me?” What is it?',
          answers: ['✓ The key to your account', 'Somebody else’s code', 'A game'],
          because:
            'They’re trying to get into **your** account, and only that code is missing. Never pass a code on.',
        },
        {
          asks: 'Where are your passwords safe?',
          answers: ['On a note on the screen', '✓ In a password manager', 'In a chat with your best friend'],
          because: 'It’s a vault that remembers them all. You only need to remember one: make it a long one!',
        },
      ],
      tips: [
        {
          title: 'Invent silly words',
          picture: 'skills',
          text: 'Open a book four times and point at a word with closed eyes. The sillier the four words together, the better your child will remember them.',
        },
        {
          title: 'The second lock',
          picture: 'pin',
          text: 'Turn on two-step sign-in for your child’s e-mail and games together. It takes a few minutes and stops most thieves.',
        },
      ],
    },
    {
      id: 'dollars-in-disguise',
      title: 'Dollars in disguise',
      description: 'Gems, loot boxes and “friends”',
      teaser: 'Only 650 gems for a hat! What’s that in **real money**?',
      summary: 'Turn gems back into dollars before you buy. And a secret with a stranger is an alarm.',
      lessons: [
        {
          title: 'Gems are dollars in disguise',
          picture: 'gameShop',
          text: `
            650 gems for a hat: is that a lot? Hard to say, and that’s the idea. Gems and coins in games hide the price.

            So take the disguise off: if 100 gems cost $1, the hat costs **$6.50**. Would you still buy it?`,
        },
        {
          title: 'Nice strangers',
          picture: 'stranger',
          text: `
            “Max, 12” from your game may not be Max, and not 12. Watch out if somebody you only know online

            - gives you presents or money,
            - asks for photos or your address,
            - says “Don’t tell your parents”.

            A secret like that is an **alarm**. Tell a grown-up you trust. Kids Help Phone is there day and night, too:
            1-800-668-6868.`,
          source: '[Kids Help Phone](https://kidshelpphone.ca)',
        },
      ],
      questions: [
        {
          asks: 'A hat costs 650 gems. You can only buy gems in packs of 500 for $5. How much do you have to spend?',
          answers: ['$5', '$6.50', '✓ $10'],
          because:
            'You need two packs, and 350 gems are left over. That’s no accident: leftovers make you come back.',
        },
        {
          asks: 'Each loot box has a 1 in 100 chance of a golden sword. You’ve opened 99 without luck. And the next one?',
          answers: ['✓ Still 1 in 100', 'Now it has to come', 'The chance is 99 in 100'],
          because:
            'The box doesn’t remember what you’ve opened. People have lost a lot of money by thinking it does.',
        },
        {
          asks: 'A player offers you 1,000 gems if you photograph your mom’s card. “It’s our secret.” What do you do?',
          answers: [
            'Take the gems first, then say no',
            '✓ Stop chatting, and tell a grown-up',
            'Ask for 2,000',
          ],
          because:
            'Gifts, a card and a secret: that’s three alarms at once. You won’t be in trouble for telling.',
        },
        {
          asks: 'Your game remembers your dad’s card. Your little brother taps “Buy” 30 times. Who pays?',
          answers: [
            'Nobody, little kids can’t really buy things',
            'The game',
            '✓ Your dad, unless the company gives it back',
          ],
          because:
            'Those are real dollars. A password for each purchase stops little fingers, so ask your dad to turn it on.',
        },
        {
          asks: 'A game is free. How does the company that made it earn money?',
          answers: [
            'It doesn’t, it’s just nice',
            '✓ With ads and things to buy in it',
            'The government pays for free games',
          ],
          because: 'If you don’t pay with money, you often pay with your time and your attention.',
        },
      ],
      tips: [
        {
          title: 'Let your child show you the shop',
          picture: 'gameShop',
          text: 'Ask your child to show you the shop in a favourite game. Pick three things and turn their prices into dollars together.',
        },
        {
          title: 'No trouble for telling',
          picture: 'talk',
          text: 'Promise it out loud: “If something strange happens online, you can tell me, and I won’t take your phone away for it.” Many children stay silent because they fear exactly that.',
          source: '[Canadian Centre for Child Protection](https://protectkidsonline.ca)',
        },
      ],
    },
  ],
}
