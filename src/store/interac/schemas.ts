/*
 * Tells the normaliser by which id recipients, requests and templates are keyed, and which nested
 * fields hold a member or a recipient.
 */
import {memberSchema} from '../members/schema'
import type {EntitySchema} from '../normalise'

export const interacRecipientSchema: EntitySchema = {name: 'interacRecipients', idKey: 'recipientId'}

const nested = {createdByUser: memberSchema, recipient: interacRecipientSchema}

export const interacLoadRequestSchema: EntitySchema = {
  name: 'interacLoadRequests',
  idKey: 'requestId',
  nested,
}
export const interacTemplateSchema: EntitySchema = {
  name: 'interacLoadRequestTemplates',
  idKey: 'templateId',
  nested,
}
