/*
 * Draws the two rows that sum up a money request, the person asked and the amount. It takes only
 * an id and looks up name and contact in the store, so the saved-request cards and the confirm
 * screen show the same details.
 */
import {formatAmountToCurrency} from '@/core/format/money'
import {Bold} from '@/design-system/theme/typography'
import {useAppSelector} from '@/store/hooks'
import {selectInteracRecipientById, selectInteractRecipientContactInfo} from '@/store/interac/selectors'
import {PictureRow} from '../PictureRow'

/** Who is asked for money, and for how much. */
export const RequestSummary = ({recipientId, amount}: {recipientId: string; amount: number | string}) => {
  const recipient = useAppSelector((state) => selectInteracRecipientById(state, recipientId))
  // Without a contact, the line break and brackets are dropped too, leaving just the name.
  const contact = useAppSelector((state) => selectInteractRecipientContactInfo(state, recipientId))
  return (
    <>
      <PictureRow picture="person" size={50}>
        From:{' '}
        <Bold>
          {recipient?.name}
          {contact ? `\n(${contact})` : null}
        </Bold>
      </PictureRow>
      <PictureRow picture="addMoneyToWalletCentered" size={50}>
        Amount: <Bold>{formatAmountToCurrency(amount)}</Bold>
      </PictureRow>
    </>
  )
}
