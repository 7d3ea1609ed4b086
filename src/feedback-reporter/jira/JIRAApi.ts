/*
 * Turns a setting and an optional linked account into a client, a base address with headers, and
 * offers the tracker's requests as plain functions that take this client first. An issue has to be
 * posted before its files, since the attachments are addressed by the key that the new issue came
 * back with.
 */
import {path} from '@/core/format/path'
import type {JIRASetting, LinkedAccount} from '../GlobalProps'
import {ask, type Client} from '../integration/client'
import {toBase64} from '../package/base64'
import {uploadFiles} from '../package/uploadFiles'
import type {ReportFile} from '../ReportFile'

/** The linked account's name and token win, each for itself, over those of the setting. */
export const initJIRAApi = ({
  domain,
  jira,
  ...configured
}: Pick<JIRASetting, 'domain' | 'username' | 'token'> & {jira?: LinkedAccount}): Client => {
  // An empty string falls back too, not just a missing value: a linked name "ann" with an empty
  // token, beside a configured token "t1", signs in as "ann:t1".
  const username = jira?.username || configured.username
  const token = jira?.token || configured.token
  return {
    baseURL: `${domain}/rest/api/3/`,
    headers: {Accept: 'application/json', Authorization: `Basic ${toBase64(`${username}:${token}`)}`},
  }
}

export interface JIRAProject {
  id: string
  key: string
  name: string
}

export interface JIRAIssueType {
  id: string
  name: string
  /** Absent: every project has it. */
  scope?: {project?: {id: string}}
}

export interface JIRAIssue {
  key: string
  /** Its address. */
  self: string
}

export const getJIRASelf = (client: Client) => ask<{emailAddress?: string}>(client, 'GET', 'myself')
export const getJIRAProjects = (client: Client) => ask<JIRAProject[]>(client, 'GET', 'project')
export const getJIRAIssueTypes = (client: Client) => ask<JIRAIssueType[]>(client, 'GET', 'issuetype')

interface NewIssue {
  projectId: string
  issueTypeId: string
  title: string
  description: string
}

/**
 * Version 3 of the API takes a description as a structured document instead of a plain string, so
 * the whole text becomes one text node in one paragraph.
 */
export const postJIRAIssue = (client: Client, {projectId, issueTypeId, title, description}: NewIssue) => {
  const paragraph = {type: 'paragraph', content: [{type: 'text', text: description}]}
  return ask<JIRAIssue>(client, 'POST', 'issue', {
    body: {
      update: {},
      fields: {
        summary: title,
        issuetype: {id: issueTypeId},
        project: {id: projectId},
        description: {type: 'doc', version: 1, content: [paragraph]},
        labels: ['feedback-reporter'],
      },
    },
  })
}

/**
 * The base address already ends in a slash, so the path starts without one. Jira refuses
 * attachments that come without the no-check header.
 */
export const postJIRAIssueAttachents = (
  {baseURL, headers}: Client,
  {key, filesToUpload}: {key: string; filesToUpload: readonly ReportFile[]},
) =>
  uploadFiles({
    files: filesToUpload,
    toUrl: baseURL + path`issue/${key}/attachments`,
    headers: {...headers, 'X-Atlassian-Token': 'no-check'},
  })
