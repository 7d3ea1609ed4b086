/*
 * Supplies the tracker's two steps to the shared submission: make the issue, then attach the files
 * under its key. From the submission's state it also builds the confirmation, whose link appears
 * once the issue exists.
 */
import {View} from 'react-native'
import {links} from '@/platform/links'
import type {Client} from '../integration/client'
import {SubmissionProgress} from '../submission/SubmissionProgress'
import {useSubmission} from '../submission/useSubmission'
import {Typography} from '../widgets'
import {postJIRAIssue, postJIRAIssueAttachents, type JIRAIssue} from './JIRAApi'

/**
 * Checked when a step runs and not while rendering, because the hook is also called when there is
 * no client yet.
 */
const requireClient = (client?: Client) => {
  if (!client) throw new Error('The issue tracker is not set up')
  return client
}

/** Makes an issue of the report and puts its files there. */
export const useJIRASubmission = (client?: Client) => {
  const submission = useSubmission<JIRAIssue>({
    create: async ({title = '', description = '', JIRAProject = '', JIRAIssueType = ''}) => {
      const written = {title, description, projectId: JIRAProject, issueTypeId: JIRAIssueType}
      const issue = await postJIRAIssue(requireClient(client), written)
      // An answer without a key counts as a failure, since the attachments couldn't be addressed.
      if (!issue.key) throw new Error('The issue tracker made no issue')
      return issue
    },
    attach: ({key}, filesToUpload) => postJIRAIssueAttachents(requireClient(client), {key, filesToUpload}),
  })
  const {created: issue} = submission
  // Stays undefined until there is an issue, so the heading has nothing to open before that.
  const open = issue && (() => void links.open(issue.self))
  return {
    submitToJIRA: submission.submit,
    JIRAConfirmation: submission.state && (
      <View style={{alignItems: 'center'}}>
        <Typography variant="h5" onPress={open}>
          JIRA
        </Typography>
        {issue && (
          <Typography variant="link" role="link" fontSize={18} onPress={open}>
            Issue ID: {issue.key}
          </Typography>
        )}
        <SubmissionProgress submission={submission} />
      </View>
    ),
  }
}
