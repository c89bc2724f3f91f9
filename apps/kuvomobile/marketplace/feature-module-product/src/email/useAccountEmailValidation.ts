import { MARKETPLACE_ACTIONS, useAuth } from '@kuvo/shared-state'
import { useEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import {
  CLIENT_ACCOUNT_STATUS_VALUE,
  type ClientAccount,
  type EmailValidation,
  getClientAccountData,
  patchClientAccount,
  postEmailValidation,
} from './accounts'

/** The shop needs a moment to open an account under its new e-mail. */
export const CHECK_NEW_EMAIL_STATUS_DELAY = 3000

const unknown: EmailValidation['email'] = { isValid: true, isUsed: false }

const isActive = ({ status }: ClientAccount) => status?.value === CLIENT_ACCOUNT_STATUS_VALUE.ACTIVE && !status.reason

/**
 * A client whose account at the shop has no usable e-mail gives another. `isModalOpen` says when they are asked for
 * it; `checkAccount` finds out whether they must be.
 */
export function useAccountEmailValidation() {
  const { id } = useAuth()
  const dispatch = useDispatch()
  const [email, setEmail] = useState('')
  const [isLoading, setLoading] = useState(false)
  const [hasFailed, setFailed] = useState(false)
  const [isModalOpen, setModalOpen] = useState(false)
  const [account, setAccount] = useState<ClientAccount>()
  const [newEmailStatus, setNewEmailStatus] = useState(unknown)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const present = useRef(id)
  useEffect(() => {
    present.current = id
    return () => {
      present.current = undefined
      clearTimeout(timer.current)
      setAccount(undefined)
      setEmail('')
      setNewEmailStatus(unknown)
      setLoading(false)
      setFailed(false)
      setModalOpen(false)
    }
  }, [id])
  /** Answers for a client who has left say nothing about whoever is here now. */
  const isHere = (clientId: string) => present.current === clientId

  const resetEmailData = () => {
    setEmail('')
    setNewEmailStatus(unknown)
  }
  const closeModal = () => setModalOpen(false)

  const keepAccount = (read: ClientAccount) => {
    setAccount(read)
    dispatch(MARKETPLACE_ACTIONS.setIsActiveAccount(isActive(read)))
    dispatch(MARKETPLACE_ACTIONS.setIsValidEmail(!read.status?.reason))
  }

  const checkAccount = async () => {
    if (!id) return
    const read = await getClientAccountData({ clientId: id })
    if (!read || !isHere(id)) return
    keepAccount(read)
    if (!isActive(read)) setModalOpen(true)
  }

  const readAgain = async (clientId: string) => {
    const read = await getClientAccountData({ clientId })
    if (!isHere(clientId)) return
    setLoading(false)
    if (!read) return setFailed(true)
    keepAccount(read)
    if (!isActive(read)) return
    resetEmailData()
    closeModal()
  }

  const validateNewEmail = async () => {
    if (!id) return
    setLoading(true)
    setFailed(false)
    try {
      const { email: status } = await postEmailValidation({ email })
      if (!isHere(id)) return
      setNewEmailStatus(status)
      if (status?.isUsed || !status?.isValid) return setLoading(false)

      const changed = await patchClientAccount({ userId: id, email })
      if (!isHere(id)) return
      if (!changed || Object.keys(changed).length === 0) {
        dispatch(MARKETPLACE_ACTIONS.errorUpdatingAccount())
        setFailed(true)
        return setLoading(false)
      }
      timer.current = setTimeout(() => readAgain(id), CHECK_NEW_EMAIL_STATUS_DELAY)
    } catch (error) {
      setLoading(false)
      setFailed(true)
      console.warn('Error patching client account:', error)
    }
  }

  return {
    account,
    email,
    setEmail,
    isLoading,
    /** The new e-mail couldn't be kept, whatever it is like. */
    hasFailed,
    isModalOpen,
    newEmailStatus,
    checkAccount,
    validateNewEmail,
    resetEmailData,
    closeModal,
  }
}
