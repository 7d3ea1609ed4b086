/*
 * Supplies one topic of lesson content as a single typed literal, with no logic of its own. The
 * topic holds three trivias, and each of them goes from two short lessons over its questions to
 * two tips that speak to the parent. The import is for the type alone, so it leaves nothing at run
 * time, but it makes the compiler check the shape of every entry. What the type can't check are
 * the conventions inside the strings: the mark on the right answer, the bold markers, the links
 * and the sums.
 */
import type {Topic} from '../lessons'

/**
 * Each question has three answers, and exactly one starts with “✓ ”; the mark is part of the
 * string, and its place varies. Sums appear in the answers and again in `because`, so change them
 * together: 15 × 10 cents is $1.50, the car wash leaves 120 − 20 = $100 against 50 and 80, and 100
 * ÷ 6 is 16.67, hence $17. Lesson texts are template literals, so their line breaks and
 * indentation belong to the string, and a blank line parts two paragraphs. `source` is given only
 * where a text leans on an outside page. Picture names may repeat within a trivia.
 */
export const sharing: Topic = {
  id: 'sharing',
  name: 'Sharing',
  trivias: [
    {
      id: 'small-gift',
      title: 'Small gift, big change',
      description: 'Share in a way that really helps',
      teaser: 'What can **two dollars** do? More than you think.',
      summary: 'Ask what’s needed, and give what you can spare: money, things or time.',
      lessons: [
        {
          title: 'What $2 can do',
          picture: 'gift',
          text: `
            For you, $2 may be a candy bar that you’ve forgotten by dinner. For somebody without a home in winter, it can be
            a pair of dry socks.

            The same money can be **small for you and big for somebody else**. That’s the magic of sharing.`,
        },
        {
          title: 'Ask before you give',
          picture: 'foodBank',
          text: `
            A food bank gives food to families who can’t buy enough. Half a bag of chips doesn’t help there. Pasta, canned
            beans, peanut butter and baby food do.

            Good givers ask first: **What do you need?**`,
          source: '[Food Banks Canada](https://foodbankscanada.ca)',
        },
      ],
      questions: [
        {
          asks: 'Your class collects for the food bank. What do you bring?',
          answers: ['Soup that expired last year', '✓ A jar of peanut butter', 'Leftover birthday cake'],
          because: 'It keeps for a long time and fills you up. Give what you’d like to get yourself.',
        },
        {
          asks: 'You want to help, but you don’t have any money. What can you share?',
          answers: ['Nothing, sadly', 'Your sister’s money', '✓ Your time'],
          because: 'Reading to somebody, walking a dog, carrying groceries: some help can’t even be bought.',
        },
        {
          asks: 'You want to share 10 cents of each dollar. This week you got $15. How much do you give?',
          answers: ['✓ $1.50', '$5', '$10'],
          because: '15 × 10 cents = $1.50. If you set it aside on payday, you’ll hardly notice it.',
        },
        {
          asks: 'Your friend gave $20, you gave $2. Did you do it wrong?',
          answers: [
            '✓ No, sharing isn’t a contest',
            'Yes, more is always better',
            'Yes, so don’t tell anybody',
          ],
          because:
            'What counts is that it helps and that you can spare it. For somebody with $4, $2 is a huge gift.',
        },
      ],
      tips: [
        {
          title: 'Shop for somebody else',
          picture: 'foodBank',
          text: 'Give your child $5 in the grocery store to choose something for the food bank’s box. Choosing for a stranger is a wonderful lesson.',
        },
        {
          title: 'Pick a cause',
          picture: 'talk',
          text: 'Ask your child “If you could fix one thing in the world, what would it be?” Then look together for somebody nearby who works on it.',
        },
      ],
    },
    {
      id: 'real-or-fake',
      title: 'Real helpers and fake ones',
      description: 'Check before you give',
      teaser: 'A sad photo, a kind voice, a **fake** charity. Can you tell?',
      summary:
        'Never give in a hurry. Real charities are on a public list, and they don’t mind if you check.',
      lessons: [
        {
          title: 'Check, then give',
          picture: 'checkFirst',
          text: `
            After a flood or a wildfire, helpers ask for money. So do scammers, with sad photos and names that sound almost
            right.

            Canada keeps a **public list** of all registered charities. With a parent, you can look one up in a minute.`,
          source:
            '[Canada Revenue Agency: charities and giving](https://www.canada.ca/en/services/taxes/charities.html)',
        },
        {
          title: 'Why grown-ups keep the receipt',
          picture: 'receipt',
          text: `
            When your mom gives $50 to a registered charity, she can get a special receipt. With it, she pays a bit less
            income tax.

            It’s the government’s way of saying: thank you, keep going!`,
        },
      ],
      questions: [
        {
          asks: 'A man at the door collects “for sick kids”. He wants cash, right now. What do you do?',
          answers: ['Give him all you have', 'Give him half', '✓ Say no, and get a parent'],
          because: 'You can still give tomorrow, when you’ve checked who he is. Real helpers will wait.',
        },
        {
          asks: 'Which of these is a warning sign?',
          answers: [
            '✓ “Read me the numbers of a gift card”',
            'A phone number on the website',
            'They offer you a receipt',
          ],
          because:
            'Whoever has the numbers has the money, and it’s nearly impossible to get back. That’s why scammers love gift cards.',
        },
        {
          asks: 'A charity for dogs spends some of its money on a van. Is that bad?',
          answers: [
            'Yes, it’s all for the dogs',
            '✓ Not if the van is needed to help dogs',
            'Yes, volunteers should use their own',
          ],
          because: 'Helping costs something, too: gas, phones, a roof. Good charities show what they spend.',
        },
        {
          asks: 'Your friend shares a post: “For every like, we feed a child!” What do you think?',
          answers: [
            'Great, I’ll like it ten times',
            'Likes are a kind of money',
            '✓ Who says so, and who pays?',
          ],
          because:
            'A like feeds nobody. Somebody has to pay for the food. If the post doesn’t say who, it probably just wants likes.',
        },
      ],
      tips: [
        {
          title: 'Look one up',
          picture: 'checkFirst',
          text: 'Choose a charity that your family likes and find it on the official list together. What does it do with its money?',
          source:
            '[Canada Revenue Agency: charities and giving](https://www.canada.ca/en/services/taxes/charities.html)',
        },
        {
          title: 'How your family decides',
          picture: 'dinner',
          text: 'Tell your child about somebody you gave money to, and about a time when you said no. Both are fine, and both have reasons.',
        },
      ],
    },
    {
      id: 'together',
      title: 'Better together',
      description: 'Raise money with your friends',
      teaser: 'The animal shelter needs **$100**. You have $4 and five friends. Go!',
      summary: 'Set a goal, keep the costs small, and tell everybody what their money did.',
      lessons: [
        {
          title: 'Four steps to $100',
          picture: 'lemonade',
          text: `
            - **Goal:** how much, and what for?
            - **Idea:** a bake sale, a car wash, a concert?
            - **Costs:** keep them small, or nothing is left to give.
            - **Thanks:** tell people what their money did.`,
        },
        {
          title: 'Time is worth a lot',
          picture: 'time',
          text: `
            Millions of people in Canada help without being paid. They’re called **volunteers**: they coach hockey teams,
            plant trees and visit lonely people.

            In Ontario, students even need 40 hours of it to finish high school.`,
        },
      ],
      questions: [
        {
          asks: 'Which event leaves the most for the animal shelter?',
          answers: [
            'Concert: $300 in, $250 of costs',
            '✓ Car wash: $120 in, $20 of costs',
            'Bake sale: $90 in, $10 of costs',
          ],
          because: 'Concert $50, car wash $100, bake sale $80. Big numbers can hide big costs.',
        },
        {
          asks: 'You’ve collected $60 for the shelter. Then your own basketball bursts. Can you use some of it?',
          answers: [
            'Yes, if it’s only a little',
            'Yes, you did the work',
            '✓ No, it was given for the animals',
          ],
          because:
            'People trusted you with that money. It belongs to the animals from the moment it’s in the box.',
        },
        {
          asks: 'You’ve handed over the $100. What do you do now?',
          answers: [
            '✓ Tell the givers what it paid for',
            'Ask everybody for more at once',
            'Nothing, the job is done',
          ],
          because:
            'A photo of the dog with its new blanket says more than “thanks”. And next year, people will help again.',
        },
        {
          asks: 'Six friends want to give $100 together. About how much is that for each?',
          answers: ['$6', '✓ $17', '$60'],
          because:
            '100 ÷ 6 is a bit less than 17. Alone it’s a mountain, together it’s a few weeks’ allowance.',
        },
        {
          asks: 'You’ve raised $100 for two shelters. One has 30 dogs, the other 10. How do you share it fairly?',
          answers: [
            '$50 each, equal is always fair',
            'All of it to the bigger one',
            '✓ Ask both what they need first',
          ],
          because:
            'Maybe the small one has a broken heater. Fair doesn’t always mean the same for everybody.',
        },
      ],
      tips: [
        {
          title: 'A family hour',
          picture: 'time',
          text: 'Choose one hour this month to help somebody together: a park clean-up, a neighbour’s garden, a visit. Let your child choose what.',
        },
        {
          title: 'The planner is the child',
          picture: 'budget',
          text: 'If your child wants to raise money, be the driver, not the boss. Ask questions, carry boxes, and let the mistakes happen.',
        },
      ],
    },
  ],
}
