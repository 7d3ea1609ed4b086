import {formatAmountToCurrency} from '@/core/format/money'
import {useAppSelector} from '@/store/hooks'
import {selectInteracRecipientById, selectInteractRecipientContactInfo} from '@/store/interac/selectors'
import {Bold} from '../emphasis'
import {PictureRow} from '../PictureRow'

/** Who is asked for money, and for how much. */
export const RequestSummary = ({recipientId, amount}: {recipientId: string; amount: number | string}) => {
  const recipient = useAppSelector((state) => selectInteracRecipientById(state, recipientId))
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
