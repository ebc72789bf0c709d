import { groups } from 'config/copy/homeWifi/profiles';
import { useFormField } from 'content/queries';
import { useForm } from 'design/forms/useForm';
import { ProfileIconTypeArray } from 'hubs/broadband/network/model';
import { useHubPage } from 'hubs/broadband/network/provider';
import { profileNameSchema } from '../name/profileNameSchema';

const NAME_FIELD = 'zuviz3.corvGroupName';
const { nameTooShort, nameAlreadyExists } = groups.editProfileDetails.error;

/**
 * Holds the name and avatar of a new profile. The name field's label and messages come from the
 * CMS.
 */
export function useNewProfileForm() {
  const { hub, frame } = useHubPage({ isHubOptional: true });
  const fields = useFormField({ keys: [NAME_FIELD] });
  const field = fields.data?.find(({ reference }) => reference === NAME_FIELD);
  const messageFor = (rule: string) =>
    field?.validation?.find(({ keys }) => keys?.includes(rule))?.message;

  const schema = profileNameSchema(
    messageFor('required') || nameTooShort,
    messageFor('name') || nameAlreadyExists,
    hub?.groups,
  );
  const form = useForm(schema, {
    profileName: '',
    avatarSelection: ProfileIconTypeArray[0].identifier,
  });

  return {
    form,
    field,
    frame: {
      isLoading: frame.isLoading || fields.isPending,
      isError: frame.isError || fields.isLoadingError,
      error: frame.error ?? fields.error,
      retry() {
        fields.refetch();
        frame.retry();
      },
    },
  };
}
