import {useRef} from 'react'
import {ButtonAmounts} from '@/components/amounts/ButtonAmounts'
import {AddFundsAmounts} from '@/components/amounts/presets'
import {useFormField} from '@/core/form/Form'

/** A form's sum of money, from a few usual ones or typed. */
export const AmountInput = ({name}: {name: string}) => {
  const {error, isTouched, setValue, touch} = useFormField<number>(name)
  // "Custom" reports an empty entry first, which is nobody's mistake yet.
  const isCustomArmed = useRef(false)

  const change = (amount: number) => {
    if (amount === 0 && !isCustomArmed.current) {
      isCustomArmed.current = true
      return
    }
    setValue(amount)
    touch()
  }

  return (
    <ButtonAmounts
      currencyStrings={AddFundsAmounts}
      onChange={change}
      error={isTouched ? error : undefined}
    />
  )
}
