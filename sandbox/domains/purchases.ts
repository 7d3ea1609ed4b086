/*
 * Charges a purchase to a member's balance and, unless the buyer is a parent, tells their parent
 * about it.
 */
import type {World} from '../worlds/World'
import {cardOf} from './cards'
import {isParent, nameOf, parentOf, type Member} from './members'
import {toMoney, type Cents} from './money'
import {notify} from './notifications'
import {physicalCardsOf} from './physicalCards'
import {refuse} from './Refusal'
import {post} from './transactions'

/** Somebody pays in a shop, with the card that isn't locked. An empty one is declined there. */
export const buy = (world: World, member: Member, amount: Cents, shop: string) => {
  // The amount is posted with its sign turned, so -450 would otherwise be credited as 4.50.
  if (amount <= 0) return refuse({message: 'A purchase costs more than nothing.'})
  const {status, balance} = cardOf(world, member)
  const canPay =
    status === 'ACTIVE' ||
    physicalCardsOf(world, member).some(({physicalCardStatus}) => physicalCardStatus === 'ACTIVE')
  // A balance equal to the amount is enough: with 30 cents one can spend 30.
  if (!canPay || balance < amount) return refuse({message: 'The card was declined.'})
  post(world, member, 'PURCHASE', -amount, shop)
  if (isParent(member)) return
  notify(
    world,
    parentOf(world, member),
    'TRANSACTION',
    `${nameOf(member)} spent $${toMoney(amount)} at ${shop}.`,
  )
}
