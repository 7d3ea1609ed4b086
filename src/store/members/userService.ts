/*
 * Asks the back end about users and invitations through apiClient and cuts each answer down to
 * what the caller needs: a yes or no, a member, an email address or the result of a code check.
 */
import {apiClient} from '../http/client'
import {path} from '@/core/format/path'
import {statusOf} from '../http/RequestFailure'
import type {Member} from './types'
import type {InviteCodeValidation} from '../invitations/types'

// Plain calls: they tell the store nothing, and a failure reaches whoever called.

export const resendUserActivationEmail = async (email: string) =>
  (await apiClient.post('/users/resend-activation-code', {email})).status === 201

export const validateUsersEmailExists = async (emailAddress: string) =>
  (await apiClient.ask<{exists: boolean}>('/users/email-exists', {emailAddress})).data.exists

/**
 * Any other status gives false, even a 201, which is the one that resending the activation email
 * waits for.
 */
export const addUserToWaitlist = async () => (await apiClient.post('/users/waitlist/user')).status === 200

export const getUserData = async (memberId: string) =>
  (await apiClient.get<Member>(path`/users/${memberId}`)).data

/** A refusal with 403 comes from members who may go on. */
export const validateParentOnboarding = async () => {
  // The await has to stay inside the try: if the promise were returned as it is, a refusal would
  // pass the catch by.
  try {
    return (await apiClient.get<{allowed: boolean}>('/users/parent-onboarding-allowed')).data.allowed
  } catch (failure) {
    if (statusOf(failure) === 403) return true
    throw failure
  }
}

export const getInvitedChildEmail = async (memberId: string) =>
  (await apiClient.get<{email: string}>(path`/users/${memberId}/child-invite-email`)).data.email

export const validateInviteCode = async (inviteCode: string) =>
  (await apiClient.get<InviteCodeValidation>(path`/users/${inviteCode}/validate-child-invite-code`)).data
